/*
 * Pins down the HTTP requests behind the operations of the API classes without reaching a network.
 * One table per class goes to sends, which turns its rows into tests: it builds the class on the
 * one shared client, calls the operation and reads back what the client handed to a fake adapter.
 * Method, address and body are then compared with the row. The adapter rejects on purpose, so the
 * handling of successful answers is not covered.
 */
import type { Api } from '@/http/Api';
import { HttpClient } from '@/http/HttpClient';
import { AccountApi, AccountsApi } from './account/AccountApi';
import { LocationsApi, LocationsCustomFieldsApi } from './organisation/lists/LocationsApi';
import { SkillsCustomFieldsApi } from './organisation/lists/SkillsApi';
import { MemberInfoApi } from './organisation/members/MemberInfoApi';
import { MembersApi } from './organisation/members/MembersApi';
import { MemberQualificationsApi } from './organisation/qualifications/MemberQualificationsApi';
import {
  QualificationsApi,
  QualificationsCategoriesApi,
} from './organisation/qualifications/QualificationsApi';
import {
  CustomEventReportsApi,
  CustomReportsApi,
  ReportsApi,
} from './organisation/reports/ReportsApi';
import { SupportApi } from './organisation/support/SupportApi';
import { AvailabilitiesApi } from './scheduling/availability/AvailabilitiesApi';
import { MembersAvailabilitiesApi } from './scheduling/availability/MembersAvailabilitiesApi';
import { BudgetStatus } from './scheduling/budget/Budget';
import { BudgetsApi } from './scheduling/budget/BudgetsApi';
import {
  CandidateApplicationsApi,
  EventsApplicationsApi,
  EventsCandidatesApi,
} from './scheduling/candidate/ApplicationsApi';
import { CandidatesApi } from './scheduling/candidate/CandidatesApi';
import { ClockingApi } from './scheduling/clocking/ClockingApi';
import { EventsApi } from './scheduling/event/EventsApi';
import { ExpensesApi } from './scheduling/expense/ExpensesApi';
import { InvitationsApi } from './scheduling/invitation/InvitationsApi';
import { MarketApi, MarketEventBookmarkApi, MarketSlugsApi } from './scheduling/market/MarketApi';
import { QuestionnairesApi } from './scheduling/questionnaire/QuestionnairesApi';
import { TasksApi } from './scheduling/task/TasksApi';

const httpClient = new HttpClient();
const answer = jest.fn();
// Only the last step of a request is replaced. The client still joins the address and serialises
// the body, so the adapter sees the request as it would have gone out.
httpClient.transport.defaults.adapter = answer;

/**
 * Keeps the members that return a promise and drops those inherited from Api, because a key mapped
 * to never disappears. The remaining keys are required, so an operation without a row fails the
 * type check. The arguments in a row are checked against the method's own parameters.
 */
type Cases<A> = {
  [
    Name in Exclude<keyof A, keyof Api> as A[Name] extends (...args: never[]) => Promise<unknown>
      ? Name
      : never
  ]: A[Name] extends (...args: infer Args) => unknown
    ? [given: Args, request: string, body?: unknown]
    : never;
};

/** Names every operation of a class, with what it is given and the request that it sends. */
function sends<Params extends object, A extends Api<Params>>(
  type: new (client: HttpClient, apiUrl: string, params: Params) => A,
  params: Params,
  cases: Cases<A>,
) {
  // Object.entries widens the keys to string, so the cast restores them. Typing the arguments as
  // never[] lets one loop call operations with quite different parameters.
  const rows = Object.entries(cases) as [keyof Cases<A>, [never[], string, unknown]][];
  describe(type.name, () => {
    it.each(rows)('%s', async (name, [given, request, body]) => {
      const api = new type(httpClient, 'https://api', params);
      // The reset forgets the calls of the previous test, so lastCall below can only come from
      // this one. The rejection ends the operation as soon as its request is known, and no row
      // needs a made-up answer.
      answer.mockReset().mockRejectedValue(new Error('enough'));
      // The operation is taken off its object and called without it, so it must not depend on
      // being called as a method. A prototype method that reads this would throw a TypeError, and
      // the test would fail at the next expectation.
      const operation = api[name] as (...args: never[]) => Promise<unknown>;
      // An operation that fails before it sends anything rejects with another message, and one
      // that swallows the error does not reject at all. Both end the test here.
      await expect(operation(...given)).rejects.toThrow('enough');
      const [config] = answer.mock.lastCall ?? [];
      // Decoding lets the rows spell out characters that are escaped in an address, as in
      // sort={"names":1}.
      const address = decodeURIComponent(httpClient.transport.getUri(config));
      expect(`${config.method.toUpperCase()} ${address}`).toBe(
        request.replace('§', 'v1/groups/g').replace(' ', ' https://api/'),
      );
      const { data } = config;
      // Phones write a file's own name behind that of its part.
      const parts = data instanceof FormData && [...data.keys()].map((key) => key.split('"')[0]);
      // A form is compared by the names of its parts and their order, not by their contents. Other
      // bodies arrive as JSON text and are parsed first. Without a body data is undefined, so a
      // row that names none also asserts that none is sent.
      expect(parts || (data && JSON.parse(data))).toEqual(body);
    });
  });
}

/**
 * The id has to stay 'g', because the section sign in the rows expands to v1/groups/g.
 */
const inGroup = { groupId: 'g' };
const ofMember = { ...inGroup, memberId: 'm' };
const ofEvent = { ...inGroup, eventId: 'e' };
const ofCandidate = { ...inGroup, candidateId: 'c' };
/**
 * For classes whose constructor needs no ids; where an address names a group or an account, the id
 * comes from the arguments.
 */
const anywhere = {};
/**
 * The cast to never makes this fit the type of whatever body an operation takes. Its content is
 * irrelevant, since the rows only check that it arrives unchanged.
 */
const body = { a: 1 } as never;
/**
 * With skip at 0, the rows that put the page into the address also show that a zero is not dropped
 * as if it were missing.
 */
const page = { skip: 0, take: 25 };
/**
 * A file in the form that React Native's FormData takes, by its location instead of its content.
 */
const file = { uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' };

// The two arguments for a device become the fields of one body.
sends(AccountApi, anywhere, {
  create: [[body], 'POST v1/account', body],
  registerDevice: [
    ['p', 'FCM'],
    'POST v1/account/devices/register',
    { pushId: 'p', deviceOs: 'FCM' },
  ],
  unregisterDevice: [
    ['p', 'iOS'],
    'POST v1/account/devices/unregister',
    { pushId: 'p', deviceOs: 'iOS' },
  ],
  reviewLater: [[], 'POST v1/account/store/review/later'],
});
// Different values for the locale and the account reveal swapped arguments: 'a' must land in the
// path and 'fr' in the query. An empty list of settings is still sent, as { categories: [] }.
sends(AccountsApi, anywhere, {
  get: [['a'], 'GET v1/accounts/a'],
  update: [['a', body], 'PATCH v1/accounts/a', body],
  getNotificationSettings: [['fr', 'a'], 'GET v1/accounts/a/notifications/settings?locale=fr'],
  updateNotificationSettings: [
    [[], 'a'],
    'PUT v1/accounts/a/notifications/settings',
    { categories: [] },
  ],
});

// Paging travels in the body of a POST here. getById adds both include flags by itself, as the
// caller passes only the id.
sends(MembersApi, inGroup, {
  get: [[page], 'POST §/members/get', page],
  getById: [['m'], 'GET §/members/m?includeRelationships=true&includeFutureChanges=true'],
  getTypes: [[], 'GET §/members/types'],
  addType: [[body], 'POST §/members/types', body],
  updateType: [['t', body], 'PATCH §/members/types/t', body],
  deleteType: [['t'], 'DELETE §/members/types/t'],
});
sends(MemberInfoApi, inGroup, {
  get: [['m'], 'GET §/members/m/info'],
  update: [['m', body], 'PATCH §/members/m/info', body],
});
// getAll shows how a query is written: the sort order as JSON, a list joined by commas, an empty
// list as 'skillIds='. The empty q is left out altogether, unlike in findAvailableEvents, where it
// stays as '?q='.
sends(QualificationsApi, inGroup, {
  getAll: [
    [{ ...page, sort: { names: 1 }, q: '', teamIds: ['a', 'b'], skillIds: [] }],
    'GET §/qualifications?skip=0&take=25&sort={"names":1}&teamIds=a,b&skillIds=',
  ],
  getApplicable: [[body], 'POST §/qualifications/applicable', body],
  getTemplate: [[], 'GET §/qualifications/template'],
  create: [[body], 'POST §/qualifications', body],
  update: [['q', body], 'PATCH §/qualifications/q', body],
  deleteOne: [['q'], 'DELETE §/qualifications/q'],
});
sends(QualificationsCategoriesApi, inGroup, { getAll: [[], 'GET §/qualifications/categories'] });
sends(MemberQualificationsApi, inGroup, {
  getMemberQualifications: [['m'], 'GET §/members/m/qualifications'],
  getMembersQualifications: [[page], 'POST §/members/qualifications/get', page],
  addMemberQualifications: [['m', body], 'POST §/members/m/qualifications', body],
  updateMemberQualification: [['m', 'q', body], 'PATCH §/members/m/qualifications/q', body],
  deleteMemberQualification: [['m', 'q'], 'DELETE §/members/m/qualifications/q'],
});
sends(LocationsApi, inGroup, { getLogoUrl: [['l'], 'GET §/locations/l/logo-url'] });
// removeByField is a DELETE that carries a body, so the body must not get lost because of the
// method.
sends(LocationsCustomFieldsApi, inGroup, {
  getAll: [[], 'GET §/locations/customfields'],
  removeByField: [[body], 'DELETE §/locations/customfields/delete', body],
});
sends(SkillsCustomFieldsApi, inGroup, {
  getAll: [[], 'GET §/skills/customfields'],
  removeByField: [[body], 'DELETE §/skills/customfields/delete', body],
});
sends(TasksApi, inGroup, { getTasksStats: [[], 'GET §/tasks/stats'] });
// generateInvitationsReport takes the event before the locale and names both in the body.
sends(ReportsApi, inGroup, {
  generateReport: [[body], 'POST §/reports/generate', body],
  getReportName: [[body], 'POST §/reports/filename', body],
  downloadReport: [[body], 'POST §/reports/download', body],
  getTimeSheetReportTypeOptions: [[], 'GET §/reports/types/timesheet'],
  getReportEventTypes: [[], 'GET §/reports/types/event'],
  generateInvitationsReport: [
    ['e', 'fr'],
    'POST §/reports/invitations/generate',
    { eventId: 'e', locale: 'fr' },
  ],
});
sends(CustomReportsApi, inGroup, {
  getAll: [[{ a: 1 }], 'GET §/reports/custom?a=1'],
  getById: [['r'], 'GET §/reports/custom/r'],
  delete: [['r'], 'DELETE §/reports/custom/r'],
});
sends(CustomEventReportsApi, inGroup, {
  getOptions: [[], 'GET §/reports/custom/events/options'],
  create: [[body], 'POST §/reports/custom/events', body],
  update: [['r', body], 'PATCH §/reports/custom/events/r', body],
});
// The group is an argument of these operations and not a parameter of the class, so the section
// sign only fits because the rows pass 'g'. A false in the filter stays in the address as
// contentValidated=false. For validateMarketEvent the outer brackets hold the arguments and the
// inner ones are the list of ids itself.
sends(SupportApi, anywhere, {
  getGroupSupportInfo: [['bakery'], 'GET v1/groups/find?q=bakery'],
  getGroupTechnical: [['g'], 'GET §/technical'],
  updateGroup: [['g', body], 'PATCH v1/support/group/g', body],
  updateHubSpotId: [['g', body], 'PATCH v1/support/group/g', body],
  deleteGroup: [['g', body], 'POST §/delete', body],
  getGroupModules: [[{ a: 1 }], 'GET v1/support/modules?a=1'],
  updateGroupModules: [[body], 'PATCH v1/support/modules', body],
  getGroupIntegrationConfigurations: [['g'], 'GET §/integrations/configurations'],
  updateGroupIntegrationConfiguration: [['g', body], 'PATCH §/integrations/configurations', body],
  updateGroupIntegrationCredentials: [
    ['g', 'me', 'secret'],
    'PATCH §/integrations/credentials',
    { userCode: 'me', userPassword: 'secret' },
  ],
  integrationConfigureDryRun: [['g', body], 'POST §/integrations/configure', body],
  integrationLoginDryRun: [[body], 'POST v1/support/integration/login', body],
  getIntegrationConnexion: [['g'], 'GET v1/support/group/g/integration/connexions'],
  getMembersTechnical: [['u'], 'GET v1/support/users/u/technical'],
  getMembersTechnicalInfo: [[{ a: 1 }], 'GET v1/support/users?a=1'],
  getLoginAttempts: [[], 'GET v1/support/users/loginattempts'],
  getAccountAccesses: [[], 'GET v1/support/serviceaccountaccesses'],
  impersonateMember: [['m'], 'PUT v1/support/impersonate/m'],
  resetAccountMfa: [['a'], 'POST v1/support/account/a/mfa/reset'],
  updatePassword: [[body], 'PATCH v1/support/password', body],
  getUpdateLogs: [['g', 'x'], 'GET v1/support/update-logs?groupId=g&entityId=x'],
  getMarketEventToValidate: [
    [{ ...page, q: 'bar', contentValidated: false }],
    'GET v1/support/market/events?skip=0&take=25&q=bar&contentValidated=false',
  ],
  validateMarketEvent: [[['e']], 'POST v1/support/market/events/validate', { ids: ['e'] }],
});

// getClosestEventInRecurrence puts the recurring id into the path and from into the query; the
// event id it is given is expected nowhere in the request.
sends(EventsApi, inGroup, {
  getById: [['e', { includeRelationships: true }], 'GET §/events/e?includeRelationships=true'],
  getAll: [[body], 'POST §/events/get', body],
  getQualifications: [['e'], 'GET §/events/e/qualifications'],
  getByStats: [[body], 'POST §/events/stats/get', body],
  getByStatsPast: [[body], 'POST §/events/stats/past/get', body],
  getExpireSoon: [[body], 'POST §/events/expire/get', body],
  getMissingQualifications: [[body], 'POST §/events/stats/missingQualifications/get', body],
  getClosestEventInRecurrence: [
    [{ recurringId: 'r', eventId: 'e', from: 5 }],
    'GET §/events/closest-event-from-recurringId/r?from=5',
  ],
  answerSwap: [['e', body], 'POST §/events/e/answer/swap', body],
  findAvailableEvents: [['e', { q: '' }], 'GET §/events/e/swap?q='],
  createSwap: [['e', body], 'POST §/events/e/swap', body],
});
// The plain second argument of getNextSubstitutes becomes the flag withLimits in the query.
sends(InvitationsApi, inGroup, {
  findAvailableMembers: [[body], 'POST §/invitations/available', body],
  getAllRules: [[], 'GET §/invitations/rules'],
  getRule: [['r'], 'GET §/invitations/rules/r'],
  getNextSubstitutes: [['e', true], 'GET §/invitations/e/nextsubstitutes?withLimits=true'],
  getNextSwapAnswers: [['e'], 'GET §/invitations/e/next-swap-answers'],
  getAffinity: [['e', 'm', 'fr'], 'GET §/invitations/e/affinity?memberId=m&locale=fr'],
  getAffinities: [[body], 'POST §/invitations/affinities', body],
});
// A dry run takes the same arguments as the real clocking but is a POST to an address ending in
// /dryrun, whereas the real one is a PUT.
sends(ClockingApi, inGroup, {
  get: [['e'], 'GET §/clockings/e'],
  createFromPunch: [[body], 'POST §/clockings/events', body],
  dryRunClockIn: [['e', body], 'POST §/clockings/e/clock/in/dryrun', body],
  clockIn: [['e', body], 'PUT §/clockings/e/clock/in', body],
  dryRunClockOut: [['e', body], 'POST §/clockings/e/clock/out/dryrun', body],
  clockOut: [['e', body], 'PUT §/clockings/e/clock/out', body],
  breakAt: [['e', body], 'PUT §/clockings/e/break', body],
  normalize: [['e', body], 'PATCH §/clockings/e/normalize', body],
  getStatus: [['e'], 'GET §/clockings/e/status'],
  validate: [['e'], 'PATCH §/clockings/e/validate'],
});
// Approving and declining share one address and differ in the status, which the operation fills in
// itself. A refusal sends its reason even when that is empty; an approval must not contain the
// field at all. Reading a single availability asks for its relationships without being told to.
sends(AvailabilitiesApi, inGroup, {
  getBanner: [['m'], 'GET §/availabilities/banner?memberId=m'],
  getScheduleAvailabilities: [[body], 'POST §/availabilities/schedule/get', body],
  getWeekDays: [[body], 'POST §/availabilities/weekdays/get', body],
  getWeekDayAvailability: [['a'], 'GET §/availabilities/weekdays/a?includeRelationships=true'],
  updateWeekDayAvailability: [['a', body], 'PATCH §/availabilities/weekdays/a', body],
  deleteWeekDayAvailability: [['a'], 'DELETE §/availabilities/weekdays/a'],
  getWeekDayAvailabilityImpacted: [['a'], 'GET §/availabilities/weekdays/a/impacted'],
  approveWeekDayAvailabilityRequest: [
    ['a'],
    'POST §/availabilities/weekdays/a/approval',
    { status: 'approved' },
  ],
  declineWeekDayAvailabilityRequest: [
    ['a', ''],
    'POST §/availabilities/weekdays/a/approval',
    { status: 'refused', reason: '' },
  ],
  getDates: [[body], 'POST §/availabilities/dates/get', body],
  getDateAvailability: [['a'], 'GET §/availabilities/dates/a?includeRelationships=true'],
  updateDateAvailability: [['a', body], 'PATCH §/availabilities/dates/a', body],
  deleteDateAvailability: [['a'], 'DELETE §/availabilities/dates/a'],
  getDateAvailabilityImpacted: [['a'], 'GET §/availabilities/dates/a/impacted'],
  approveDateAvailabilitiesRequest: [
    ['a'],
    'POST §/availabilities/dates/a/approval',
    { status: 'approved' },
  ],
  declineDateAvailabilitiesRequest: [
    ['a', 'Too late'],
    'POST §/availabilities/dates/a/approval',
    { status: 'refused', reason: 'Too late' },
  ],
});
// The member comes from the constructor, so the rows pass no 'm' and yet expect it in the address.
sends(MembersAvailabilitiesApi, ofMember, {
  getWeekDays: [[], 'GET §/members/m/availabilities/weekdays?includeRelationships=true'],
  createWeekDayAvailability: [[body], 'POST §/members/m/availabilities/weekdays', body],
  createDateAvailability: [[body], 'POST §/members/m/availabilities/dates', body],
  createDateAvailabilities: [[body], 'POST §/members/m/availabilities/dates/multi', body],
});
// With a file, create sends a form whose parts must be files and then data. With an empty list of
// files, update sends the body as plain JSON. getList wraps the single member in a list and adds
// the sort order itself.
sends(ExpensesApi, inGroup, {
  get: [['e'], 'GET §/expenses/e'],
  getList: [['m'], 'POST §/expenses/get', { forMemberIds: ['m'], sort: { date: -1 } }],
  getTypes: [[true], 'GET §/expenses/types?withDeleted=true'],
  create: [[body, [file]], 'POST §/expenses', ['files', 'data']],
  update: [['e', body, []], 'PATCH §/expenses/e', body],
  deleteExpense: [['e'], 'DELETE §/expenses/e'],
  addType: [[body], 'POST §/expenses/types', body],
  updateType: [['t', body], 'PATCH §/expenses/types/t', body],
  deleteType: [['t'], 'DELETE §/expenses/types/t'],
});
// updateStatus goes to the same address as update, with the status as the only field of its body.
sends(BudgetsApi, inGroup, {
  get: [[body], 'POST §/budgets/get', body],
  getImpacted: [[body], 'POST §/budgets/impacted', body],
  validate: [[body], 'POST §/budgets/validate', body],
  create: [[body], 'POST §/budgets', body],
  update: [['b', body], 'PATCH §/budgets/b', body],
  updateStatus: [['b', BudgetStatus.INACTIVE], 'PATCH §/budgets/b', { status: 'inactive' }],
  delete: [['b'], 'DELETE §/budgets/b'],
});
// These addresses lie outside the group's path, so the group of the constructor has to turn up in
// the query or further down the path.
sends(MarketApi, inGroup, {
  getSlug: [[], 'GET v1/market/slugs?groupId=g'],
  getQrUrl: [[], 'GET v1/market/groups/g/qr/url'],
  getMarketEventById: [['e'], 'GET v1/market/events/e'],
});
// Here the group is an argument, yet get must send the same request as getSlug above.
sends(MarketSlugsApi, anywhere, {
  get: [['g'], 'GET v1/market/slugs?groupId=g'],
  create: [['g', 'bakery'], 'POST v1/market/slugs', { groupId: 'g', slug: 'bakery' }],
  delete: [['s'], 'DELETE v1/market/slugs/s'],
});
// The page goes into the query of a GET here, while getQuestions below sends the same page as a
// body.
sends(MarketEventBookmarkApi, anywhere, {
  getMarketEventBookmarks: [[page], 'GET v1/market/events/bookmarks?skip=0&take=25'],
  createMarketEventBookmark: [['e'], 'POST v1/market/events/e/bookmark'],
  deleteMarketEventBookmark: [['e'], 'DELETE v1/market/events/e/bookmark'],
});
// createQuestionFromTemplate posts to the address of createQuestion; only the questionTemplateId
// in the body tells the two apart.
sends(QuestionnairesApi, inGroup, {
  getQuestions: [[page], 'POST §/questionnaires/questions/get', page],
  getById: [['q'], 'GET §/questionnaires/q'],
  getDefaultQuestions: [[], 'GET §/questionnaires/questions/default'],
  getQuestionTemplates: [[], 'GET §/questionnaires/questionTemplates'],
  createQuestion: [[body], 'POST §/questionnaires/questions', body],
  createQuestions: [[body], 'POST §/questionnaires/questions/multi', body],
  createQuestionFromTemplate: [
    ['t'],
    'POST §/questionnaires/questions',
    { questionTemplateId: 't' },
  ],
  updateQuestion: [['q', body], 'PATCH §/questionnaires/questions/q', body],
  deleteQuestion: [['q'], 'DELETE §/questionnaires/questions/q'],
});
// An attachment travels as a form with the single part file, whereas a note is wrapped in a JSON
// body.
sends(CandidatesApi, inGroup, {
  get: [[body], 'POST §/candidates/get', body],
  getById: [['c'], 'GET §/candidates/c'],
  updateCandidate: [['c', body], 'PATCH §/candidates/c', body],
  getRecruitmentSteps: [[], 'GET §/candidates/steps'],
  getCandidateInfo: [['c'], 'GET §/candidates/c/info'],
  addManagerAttachment: [['c', file], 'POST §/candidates/c/manager-attachments', ['file']],
  getManagerAttachmentUrl: [['c', 'a'], 'GET §/candidates/c/manager-attachments/a/url'],
  deleteManagerAttachment: [['c', 'a'], 'DELETE §/candidates/c/manager-attachments/a'],
  addManagerNote: [['c', 'Hi'], 'POST §/candidates/c/manager-notes', { note: 'Hi' }],
  deleteManagerNote: [['c', 'n'], 'DELETE §/candidates/c/manager-notes/n'],
  createMemberFromCandidate: [['c', body], 'POST §/candidates/c/member', body],
  new: [[], 'GET §/candidates/new'],
});
// Both this class and the next offer the same two operations; the id given to the constructor
// decides whether the path runs through a candidate or an event.
sends(CandidateApplicationsApi, ofCandidate, {
  get: [[], 'GET §/candidates/c/applications'],
  getAttachmentUrl: [['a', 'f'], 'GET §/candidates/c/applications/a/attachments/f/url'],
});
sends(EventsApplicationsApi, ofEvent, {
  get: [[], 'GET §/events/e/applications'],
  getAttachmentUrl: [['a', 'f'], 'GET §/events/e/applications/a/attachments/f/url'],
});
sends(
  EventsCandidatesApi,
  { ...inGroup, eventId: 'e' },
  { get: [[], 'GET §/events/e/candidates'] },
);
