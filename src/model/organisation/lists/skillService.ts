/*
 * Offers the list of positions as a call without hooks.
 */
import { operation } from '@/http/service';
import { organisationEndpoints } from '../endpoints';

export const skillService = { getAll: operation(organisationEndpoints.getSkills) };
