export type ListRequest = {
  skip: number;
  take: number;
  sort?: Record<string, 1 | -1>;
  q?: string;
};

/** A list as addresses ask for it: the order is JSON, and an empty search is none. */
export const listQuery = ({ skip, take, sort, q }: ListRequest) => ({
  skip,
  take,
  sort: sort && JSON.stringify(sort),
  q: q || undefined,
});

export type ListQuery = ReturnType<typeof listQuery>;
