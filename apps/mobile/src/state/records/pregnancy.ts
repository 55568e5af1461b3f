/** The latest one. It stays after its end, since lifts are compared with those of weeks before. */
export type Pregnancy = { readonly toldAtUtc: string; readonly endedAtUtc?: string };
