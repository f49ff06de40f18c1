/*
 * Looks up a shift in the service's own data, without a browser or a request. The company leads to
 * the member, both lead to a viewer, and through the viewer it is settled which shifts there are
 * and which actions each allows.
 */
import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { companiesOf } from '../service/data/companies';
import { possibleActions } from '../service/data/shifts/actionRules';
import type { Shift } from '../service/data/shifts/Shift';
import { shiftsOf } from '../service/data/shifts/shifts';
import { Viewer } from '../service/data/Viewer';
import { found } from '../service/frame/Refusal';
import { World } from '../service/frame/World';

/** The id of the first shift on which somebody has this button: each journey's company is the same. */
export function findShift(
  person: string,
  code: `${EventActionCode}`,
  isMeant: (shift: Shift) => boolean = () => true,
  groupId = 'lafleur',
): string {
  const world = new World();
  const company = found(companiesOf(world).find(({ group }) => group._id === groupId));
  // Member ids start with the company's: "lafleur-" and then the person.
  const member = found(company.members.find(({ _id }) => _id === `${groupId}-${person}`));
  const viewer = new Viewer({ world, company, member, language: 'en' });
  return found(
    shiftsOf(viewer).find(
      (shift) => isMeant(shift) && (possibleActions(shift, viewer) as string[]).includes(code),
    ),
  )._id;
}
