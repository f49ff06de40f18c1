/*
 * Checks what candidates, applications and market events tell once `deserialize` has made them
 * from plain JSON. The inputs name just the fields that matter to a case, so the tests also fix
 * what holds when the rest is absent. The join with skills runs through the shared mapper with
 * most side lists left out.
 */
import { deserialize } from '@/http/deserialize';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { CandidateDetail } from './CandidateDetail';
import { candidatesRelationsMapper } from './candidatesRelationsMapper';
import { MarketApplication } from './MarketApplication';
import { MarketEvent } from './MarketEvent';

const marketEvent = (json: object) => deserialize(MarketEvent, json);

it('shows a published shift in its own zone', () => {
  const startsAt = Date.UTC(2025, 11, 31, 12);
  // Noon UTC is 21:00 in Tokyo, nine hours ahead, and 5,400,000 ms are 90 minutes.
  const event = marketEvent({ startsAt, endsAt: startsAt + 5_400_000, timeZone: 'Asia/Tokyo' });
  expect(event.startsAtDateTime?.toFormat('yyyy-MM-dd HH:mm')).toBe('2025-12-31 21:00');
  expect(event.duration?.as('minutes')).toBe(90);
  expect(event.recurrenceRule).toBeNull();
  expect(marketEvent({ endsAt: startsAt })).toMatchObject({ type: 'SHIFT', duration: undefined });
});

it.each([
  ['Lieu de travail principal', true],
  ['Chez Léa', true],
  ['Harbour', false],
])('the workplace "%s" tells no more than the company: %s', (locationName, expected) => {
  // The names differ by language, and matching the French one is enough; the first row passes
  // without matching either.
  const companyNames = { en: "Lea's", fr: 'Chez Léa' };
  expect(marketEvent({ locationName, companyNames }).isDefaultLocation).toBe(expected);
});

it('joins a candidate with a place for every position', () => {
  const [joined] = candidatesRelationsMapper.mapCandidatesDetailsWithRelations(
    [deserialize(CandidateDetail, { skillIds: ['b', 'x', 'a'] })],
    { skills: deserialize(SimplifiedSkill, [{ _id: 'a' }, { _id: 'b' }]) },
  );
  // The order is that of `skillIds`, not of the skill list, and the unknown 'x' keeps its place as
  // undefined.
  expect(joined?.skills?.map((skill) => skill?._id)).toEqual(['b', undefined, 'a']);
  expect(joined).toMatchObject({ locations: [], isIgnored: false, updatedByMember: undefined });
});

// 3 of 4 gives 0.75. Without any must-have there is no share, not 0 or NaN, yet two nice-to-have
// questions still make the questionnaire worth showing.
it.each([
  [{ mustHaveQuestionsCount: 4, mustHaveQuestionsPassed: 3 }, 0.75, true],
  [{ mustHaveQuestionsCount: 0, niceToHaveQuestionsCount: 2 }, undefined, true],
  [{ mustHaveQuestionsCount: 0, niceToHaveQuestionsCount: 0 }, undefined, false],
])('a candidate with %j passed %s of what is a must', (json, share, isShown) => {
  const candidate = deserialize(CandidateDetail, json);
  expect(candidate.mustHavePercentage).toBe(share);
  expect(candidate.shouldShowQuestionnaire).toBe(isShown);
});

it('shows no questionnaire that nobody answered', () => {
  const questionnaireResponse = { answers: [], mustHavesCount: 3 };
  const application = deserialize(MarketApplication, { questionnaireResponse });
  expect(application.shouldShowQuestionnaire).toBe(false);
});
