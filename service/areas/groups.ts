import { groupEndpoints } from '@/model/account/endpoints';
import { permissionRolesOf } from '../data/permissionRoles';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';

export const groups = [
  handle(groupEndpoints.get, ({ company }) => company.group),

  handle(groupEndpoints.getPermissions, ({ member }) => permissionRolesOf(member)),

  // The group selection asks before a company is open, and an invitation before anybody signed in.
  handle(groupEndpoints.getLogoUrl, { anyone: true }, ({ company, origin }) =>
    pictureUrl(origin, company.group.names.en ?? ''),
  ),
];
