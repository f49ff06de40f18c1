import { useClientConfig, useCurrentGroup } from '@/model/account/SessionContext';
import { EventFormService } from './EventFormService';

export const useEventFormService = () => new EventFormService(useClientConfig(), useCurrentGroup());
