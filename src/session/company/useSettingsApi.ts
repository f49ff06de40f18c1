import { Api } from '@/http/Api';
import { useGroupApi } from '@/model/organisation/useGroupApi';
import { createSettingsCalls } from './createSettingsCalls';

export const useSettingsApi = () => createSettingsCalls(useGroupApi(Api));
