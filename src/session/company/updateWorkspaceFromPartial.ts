import { replaceEqualDeep } from '@tanstack/react-query';
import type { Workspace } from './Workspace';

type Partially<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [K in keyof T]?: Partially<T[K]> }
    : T;

/** Some of a workspace's values, each in its place. */
export type PartialWorkspace = Partially<Workspace>;

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Nothing, or null where a record or a list belongs. */
const isMissing = (value: unknown, known: unknown): boolean =>
  value === undefined || (value === null && typeof known === 'object');

function merge(current: Values, changes: Values): Values {
  const merged = { ...current };
  for (const [name, value] of Object.entries(changes)) {
    const known = current[name];
    if (!isMissing(value, known))
      merged[name] = isRecord(value) && isRecord(known) ? merge(known, value) : value;
  }
  return merged;
}

/**
 * Lays the given values over the workspace: records merge, a list takes the place of the old one.
 * What stays equal stays the same object, down to the workspace itself.
 */
export const updateWorkspaceFromPartial = (
  workspace: Workspace,
  changes: PartialWorkspace,
): Workspace => replaceEqualDeep(workspace, merge(workspace, changes) as Workspace);
