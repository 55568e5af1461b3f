export { type ReasonToken, reasonTokenSchema } from './reasons/reason-token';
export * from './session';
