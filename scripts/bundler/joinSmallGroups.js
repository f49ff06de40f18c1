const without = (users, others) => [...users].filter((user) => !others.has(user)).length;

/** The bytes that files would fetch for nothing if the two groups were one. */
const waste = (one, other) =>
  one.size * without(other.users, one.users) + other.size * without(one.users, other.users);

/**
 * Joins groups of modules until each is worth a request of its own. A group is
 * { users: the files that need it, size, sources }.
 */
exports.joinSmallGroups = function joinSmallGroups(groups, leastSize) {
  const [smallest, ...others] = [...groups].sort((one, other) => one.size - other.size);
  if (!others.length || smallest.size >= leastSize) return groups;

  const partner = others.reduce((best, group) =>
    waste(smallest, group) < waste(smallest, best) ? group : best,
  );
  const joined = {
    users: new Set([...smallest.users, ...partner.users]),
    size: smallest.size + partner.size,
    sources: [...smallest.sources, ...partner.sources],
  };
  return joinSmallGroups([...others.filter((group) => group !== partner), joined], leastSize);
};
