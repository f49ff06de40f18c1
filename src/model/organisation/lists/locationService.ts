/*
 * Turns the endpoints that list locations and their sublocations into calls that need no hook.
 */
import { operation } from '@/http/service';
import { organisationEndpoints } from '../endpoints';

export const locationService = {
  getAll: operation(organisationEndpoints.getLocations),
  getAllSublocations: operation(organisationEndpoints.getAllSubLocations),
  getSublocations: operation(organisationEndpoints.getSubLocations),
};
