import { deserialize } from '@/http/deserialize';
import { Qualification } from '@/model/organisation/Qualification';
import { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';
import { getMemberQualificationStatus } from './memberQualificationStatus';

const licence = deserialize(Qualification, { _id: 'licence' });

it.each([
  ['NONE', 'one without dates', '0-0'],
  ['EXPIRED', 'one that ends before it', '1-4'],
  ['NONE', 'one that was renewed', '1-4 4-9'],
  ['EXPIRED', 'one whose renewal begins after it', '1-4 6-9'],
  ['MISSING', 'one that begins after it', '6-9'],
  ['MISSING', 'none', ''],
])('is %s at the start of a shift with %s', (status, _, held) => {
  const records = held.split(' ').flatMap((span) => {
    const [fromDate, toDate] = span.split('-').map(Number);
    return span
      ? deserialize(MemberQualification, { qualificationId: 'licence', fromDate, toDate })
      : [];
  });
  expect(getMemberQualificationStatus(licence, records, 5)).toBe(status);
});
