import type { Json } from '@/http/Json';
import { EntityStatus } from '@/model/organisation/EntityStatus';
import type { Location } from '@/model/organisation/Location';
import type { Member } from '@/model/organisation/Member';
import { type Texts, texts } from '../frame/languages';
import type { Company } from './companies';

const regions = [
  texts('Montréal', 'Montréal', 'Montreal'),
  texts('Québec City', 'Québec', 'Quebec'),
  texts('Eastern Townships', 'Estrie', 'Estrie'),
  texts('Ottawa Valley', 'Vallée de l’Outaouais', 'Valle del Ottawa'),
  texts('Maritimes', 'Maritimes', 'Provincias Marítimas'),
];

const departments = [
  texts('Bakery', 'Boulangerie', 'Panadería'),
  texts('Butchery', 'Boucherie', 'Carnicería'),
  texts('Cheese', 'Fromages', 'Quesos'),
  texts('Checkout', 'Caisses', 'Cajas'),
  texts('Deliveries', 'Livraisons', 'Entregas'),
  texts('Fish', 'Poissonnerie', 'Pescadería'),
  texts('Flowers', 'Fleurs', 'Flores'),
  texts('Fruit and vegetables', 'Fruits et légumes', 'Frutas y verduras'),
  texts('Groceries', 'Épicerie', 'Abarrotes'),
  texts('Night stocking', 'Remplissage de nuit', 'Reposición nocturna'),
  texts('Ready meals', 'Prêt-à-manger', 'Comidas preparadas'),
  texts('Wine and beer', 'Vins et bières', 'Vinos y cervezas'),
];

const grades = [
  texts('Assistant', 'Adjoint', 'Auxiliar'),
  texts('Clerk', 'Commis', 'Dependiente'),
  texts('Trainee', 'Stagiaire', 'Aprendiz'),
  texts('Specialist', 'Spécialiste', 'Especialista'),
];

const towns =
  'Baie-Comeau Bathurst Beauport Brossard Chicoutimi Cowansville Drummondville Edmundston Fredericton Gatineau Granby Halifax Hawkesbury Hull Joliette Laval Lévis Longueuil Magog Moncton'.split(
    ' ',
  );
const streets =
  'Main Street,rue Principale,King Street,rue Notre-Dame,boulevard Wilfrid-Laurier,Station Road,rue du Marché,Queen Street,chemin Sainte-Foy,Harbour Drive'.split(
    ',',
  );

const subLocations = [
  { _id: 'shop-floor', names: texts('Shop floor', 'Aire de vente', 'Sala de ventas') },
  { _id: 'store-room', names: texts('Store room', 'Réserve', 'Almacén') },
  { _id: 'loading-dock', names: texts('Loading dock', 'Quai de chargement', 'Muelle de carga') },
];

const firstNames =
  'Aïcha Alejandro Amélie Anita Antoine Beatriz Benoît Camille Carlos Charlotte Dimitri Élodie Emily Étienne Fatima Félix Gabriela Grace Hugo Ibrahim Isabelle Jacob Jasmine Joaquín Karine Kenji Laurence Léa Lucas Maïté Marie-Ève Mathis Mei Nadia Nicolás Oliver Pascale Priya Rafael Rosalie Sébastien Simone Thomas Valérie Victor William Xavier Yasmine Zachary Zoé'.split(
    ' ',
  );
const lastNames =
  'Anderson,Beaulieu,Bouchard,Campbell,Castillo,Chen,Côté,Desrosiers-Lamontagne,Diallo,Dubé,Estrada,Fortin,Gagnon,García Márquez,Girard,Haddad,Ivanov,Jiménez,Kowalski,Lapointe,Lévesque,MacDonald,Moreau,Nguyen,O’Brien,Ouellet,Patel,Pelletier,Quintero,Roy,Saint-Pierre,Santos,Singh,Smith,Thibault,Tran,Vásquez,Villeneuve,Wong,Zimmermann'.split(
    ',',
  );

/** What a list holds at a place, however far beyond its end. */
const at = <T>(items: readonly T[], index: number): T => items[index % items.length] as T;

const join = (first: Texts, second: Texts): Texts =>
  texts(`${first.en}, ${second.en}`, `${first.fr}, ${second.fr}`, `${first.es}, ${second.es}`);

const times = <T>(count: number, create: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => create(index));

/** A chain with 60 teams, 40 positions, 200 shops and 2,000 people, the same ones each time. */
export function createMarkets(group: Company['group'], known: Json<Member>[]): Company {
  const teams = times(60, (i) => ({
    _id: `team-${i}`,
    names: join(at(departments, i), at(regions, Math.floor(i / departments.length))),
    skillIds: times(4, (grade) => `skill-${(i % 10) * 4 + grade}`),
    locationIds: times(4, (shop) => `shop-${(i * 4 + shop) % 200}`),
    divisionId: `division-${Math.floor(i / departments.length)}`,
  }));
  return {
    group,
    divisions: regions.map((names, i) => ({ _id: `division-${i}`, names })),
    teams,
    skills: times(40, (i) => ({
      _id: `skill-${i}`,
      names: join(at(departments, Math.floor(i / 4)), at(grades, i)),
      color: (i * 0x2f4b1d) % 0xffffff,
    })),
    locations: times(200, createShop),
    subLocations,
    members: [
      ...known,
      ...times(2000 - known.length, (i) => createMember(i, group._id, at(teams, i * 7))),
    ],
    invitations: [],
  };
}

const createShop = (i: number): Json<Location> => ({
  _id: `shop-${i}`,
  locData: {
    name: `${at(towns, Math.floor(i / 10))}, ${at(streets, i)}`,
    code: String(i + 1).padStart(3, '0'),
    address: `${100 + i * 3} ${at(streets, i)}, ${at(towns, Math.floor(i / 10))}`,
  },
  status: EntityStatus.Active,
  orderedSubLocationIds: subLocations.map(({ _id }) => _id),
});

function createMember(
  i: number,
  groupId: string,
  { _id: teamId, skillIds, locationIds }: Company['teams'][number],
): Json<Member> {
  return {
    _id: `${groupId}-${i}`,
    groupId,
    fName: at(firstNames, i),
    lName: at(lastNames, Math.floor(i / firstNames.length)),
    code: `B${10_000 + i}`,
    status: EntityStatus.Active,
    isAdmin: false,
    teamIds: [teamId],
    skillIds: [at(skillIds, i)],
    locationIds: [at(locationIds, i)],
    managedTeamIds: i < 60 ? [`team-${i}`] : undefined,
    // Every third person has a picture.
    avatarVersion: i % 3 === 0 ? '1' : undefined,
  };
}
