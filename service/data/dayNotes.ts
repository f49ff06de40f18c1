import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany } from './perCompany';

type Entry = { _id: string; memberId: string; dateTime: number };

/** What somebody left for everybody on a day of the calendar. */
export const dayNotesOf = perCompany(({ world, company }) => {
  const today = atCompany(company, world.now()).startOf('day');
  const on = (days: number, person: string): Entry => ({
    _id: `day-${days}-${person}`,
    memberId: memberIdOf(person),
    dateTime: today.plus({ days, hours: 8 }).toMillis(),
  });
  if (!isBakery(company)) return { notes: [], attachments: [] };
  return {
    notes: [
      { ...on(0, 'marcus'), note: 'Cruise ship in the port from 10: expect a full terrace.' },
      { ...on(1, 'genevieve'), note: 'Commande de 200 brioches pour l’école Saint-Louis.' },
      { ...on(4, 'marcus'), note: 'Corte de agua en la estación de 14 a 16.' },
    ],
    attachments: [
      {
        ...on(0, 'genevieve'),
        fileName: 'commandes-du-jour.pdf',
        fullPath: 'days/commandes-du-jour.pdf',
      },
    ],
  };
});
