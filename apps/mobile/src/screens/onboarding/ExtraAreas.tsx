export const ExtraAreas = () => null;
