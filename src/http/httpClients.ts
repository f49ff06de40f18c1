import axios from 'axios';
import { DEFAULT_CONFIG } from '@/startup/config';
import { ConfiguredHttpClient } from './ConfiguredHttpClient';

const createTransport = () => axios.create({ baseURL: DEFAULT_CONFIG.apiUrl });

/** Calls the service as the person who is signed in. */
export const httpClient = new ConfiguredHttpClient(createTransport());

/** Calls the service as the application. */
export const httpClientNotAuthenticated = new ConfiguredHttpClient(createTransport(), false);
