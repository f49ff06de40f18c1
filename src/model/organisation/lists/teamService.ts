/*
 * Offers the list of teams as a call without hooks.
 */
import { operation } from '@/http/service';
import { organisationEndpoints } from '../endpoints';

export const teamService = { getAll: operation(organisationEndpoints.getTeams) };
