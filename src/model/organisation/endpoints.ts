import { endpoint, type } from '@/http/endpoint';
import { Location } from './Location';
import { Skill } from './Skill';
import { SubLocation } from './SubLocation';
import { Division, Team } from './Team';

/** The company's lists that people choose from. */
export const organisationEndpoints = {
  getTeams: endpoint('GET v1/groups/{groupId}/teams', { answer: [Team] }),
  getDivisions: endpoint('GET v1/groups/{groupId}/divisions', { answer: [Division] }),
  getSkills: endpoint('GET v1/groups/{groupId}/skills', { answer: [Skill] }),
  getLocations: endpoint('GET v1/groups/{groupId}/locations', { answer: [Location] }),
  getAllSubLocations: endpoint('GET v1/groups/{groupId}/locations/sublocations', {
    answer: [SubLocation],
  }),
  getSubLocations: endpoint('GET v1/groups/{groupId}/locations/{locationId}/sublocations', {
    answer: [SubLocation],
  }),
  getLocationLogoUrl: endpoint('GET v1/groups/{groupId}/locations/{locationId}/logo-url', {
    answer: type<string>(),
  }),
  getLocationCustomFields: endpoint('GET v1/groups/{groupId}/locations/customfields'),
  deleteLocationCustomField: endpoint('DELETE v1/groups/{groupId}/locations/customfields/delete', {
    body: type<object>(),
  }),
  getSkillCustomFields: endpoint('GET v1/groups/{groupId}/skills/customfields'),
  deleteSkillCustomField: endpoint('DELETE v1/groups/{groupId}/skills/customfields/delete', {
    body: type<object>(),
  }),
};

/** Files that people have put on something, such as a day or a task. */
export const fileEndpoints = {
  getAttachmentUrl: endpoint('GET v1/groups/{groupId}/files/attachment', {
    query: type<{ fullPath: string }>(),
    answer: type<string>(),
  }),
  /** The files stand in the form's parts named "files". */
  uploadToChat: endpoint('POST v1/groups/{groupId}/files/chat/{roomId}/upload', {
    body: type<FormData>(),
    answer: [type<{ path: string; name: string }>()],
  }),
};
