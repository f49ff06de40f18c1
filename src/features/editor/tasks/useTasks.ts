import { keepPreviousData } from '@tanstack/react-query';
import { listFound, useReadPages } from '@/http/useRead';
import { tasksService } from '@/model/scheduling/task/tasksService';

/** The company's tasks whose names hold the text. */
export function useTasks(search: string) {
  const { data: pages, ...read } = useReadPages({
    queryKey: [...tasksService.getAll.key(), search],
    queryFn: ({ pageParam }) => tasksService.getAll(pageParam, { q: search }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }) => nextPage,
    placeholderData: keepPreviousData,
  });
  const tasks = pages?.flatMap((page) => page.tasks);
  return { tasks: listFound(tasks, read), read };
}
