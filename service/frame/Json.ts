export type { Json } from '@/core/http/Json';
