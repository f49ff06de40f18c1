/** Until its file is there, and for letters that it lacks, the system's own font stands in. */
export const fontFamily = (name: string) => `${name}, system-ui, sans-serif`;
