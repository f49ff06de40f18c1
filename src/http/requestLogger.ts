import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios';
import { log } from '@/platform/log';

const SECRETS = new Set([
  'password',
  'oldPassword',
  'newPassword',
  'userPassword',
  'refreshToken',
  'accessToken',
  'idToken',
  'code',
]);

const mask = (name: string, value: unknown) => (SECRETS.has(name) ? '***' : value);

function quote(text: string): string {
  return `'${text.replaceAll("'", `'\\''`)}'`;
}

/** One request as a command line, without anything secret in it. */
export function toCurl(transport: AxiosInstance, config: InternalAxiosRequestConfig): string {
  const params = Object.fromEntries(
    Object.entries((config.params ?? {}) as object).map(([name, value]) => [
      name,
      mask(name, value),
    ]),
  );
  const method = (config.method ?? 'get').toUpperCase();
  const headers = Object.entries(config.headers.toJSON()).map(([name, value]) =>
    quote(`${name}: ${/^authorization$/i.test(name) ? '***' : String(value)}`),
  );
  const parts = [
    `curl -X ${method} ${quote(transport.getUri({ ...config, params }))}`,
    ...headers.map((header) => `-H ${header}`),
  ];
  if (method !== 'GET' && config.data)
    parts.push(`-d ${quote(JSON.stringify(config.data, mask) ?? '')}`);
  return parts.join(' ');
}

/** Writes every request to the console in the form in which it is sent. */
export function attachRequestLogger(transport: AxiosInstance): void {
  transport.interceptors.request.use((config) => {
    log.info(toCurl(transport, config));
    return config;
  });
}
