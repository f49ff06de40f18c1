import { memberService } from './memberService';

/** The active members of the company at once, to be searched on the device. */
export const everybodyQuery = memberService._getSimplified.query();
