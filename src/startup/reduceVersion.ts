/** The x.y.z in a version text such as "4.12.0 (523)"; the text itself when it holds none. */
export function reduceVersion(version: string): string {
  return /\d+\.\d+\.\d+/.exec(version)?.[0] ?? version;
}
