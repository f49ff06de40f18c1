import { PASSWORD } from './data/logins';
import { emailOf, people } from './data/people';

/** One account for each role, to sign in with. */
export const accounts = people.flatMap((person) =>
  person.role
    ? {
        role: person.role,
        name: `${person.fName} ${person.lName}`,
        userName: emailOf(person),
        password: PASSWORD,
      }
    : [],
);
