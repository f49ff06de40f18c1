/*
 * Binds the requests for a location's logo address and for the custom fields of locations to two
 * Api classes, each reached through its own hook. The list of locations itself is read through
 * `locationService` instead.
 */
import { Api } from '@/http/Api';
import { organisationEndpoints } from '../endpoints';
import { type InGroup, useGroupApi } from '../useGroupApi';

export class LocationsApi extends Api<InGroup> {
  getLogoUrl = this.operation(organisationEndpoints.getLocationLogoUrl);
}

/** What the company notes about its locations beyond what every company does. */
export class LocationsCustomFieldsApi extends Api<InGroup> {
  getAll = this.operation(organisationEndpoints.getLocationCustomFields);
  removeByField = this.operation(organisationEndpoints.deleteLocationCustomField);
}

export const useLocationsApi = () => useGroupApi(LocationsApi);
export const useLocationsCustomFieldsApi = () => useGroupApi(LocationsCustomFieldsApi);
