export const fontFamily = (name: string) => name;
