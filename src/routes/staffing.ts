/*
 * Describes the small stacks for replacing, swapping and recruiting people. Most screens start
 * from an id, while the two member pickers take the same selection and callback as in the shift
 * editor. `MainParams` uses `OfReplacement` and `OfCandidate` for the routes that open two of
 * these stacks, so the outer route and the first screen agree on what they need.
 */
import type { AssignedMembersParams, InvitedMembersParams } from './shiftEditor';
import type { OfShift } from './shifts';

export enum ReplacementModalRoute {
  CreateReplacement = 'CreateReplacement',
  Invitations = 'Invitations',
  AssignedMembers = 'AssignedMembers',
}

/** A member asks for a replacement, a manager looks at the request and approves it. */
export enum ReplacementRequestAction {
  Create = 'create',
  Confirm = 'confirm',
}

/**
 * The action is required along with the shift, because one screen serves both steps of a request.
 */
export type OfReplacement = OfShift & { action: ReplacementRequestAction };

export type ReplacementParams = {
  [ReplacementModalRoute.CreateReplacement]: OfReplacement;
  [ReplacementModalRoute.Invitations]: InvitedMembersParams;
  [ReplacementModalRoute.AssignedMembers]: AssignedMembersParams;
};

export enum SwapRequestScreenRoute {
  SwapRequestScreen = 'SwapRequestScreen',
}

export enum SwapRequestFinalChoiceScreenRoute {
  SwapRequestFinalChoiceScreen = 'SwapRequestFinalChoiceScreen',
}

export enum SwapRequestApproveScreenRoute {
  SwapRequestApproveScreen = 'SwapRequestApproveScreen',
}

/** Each stands alone in a stack of its own. */
export type SwapRequestParams = {
  [SwapRequestScreenRoute.SwapRequestScreen]: OfShift;
  [SwapRequestFinalChoiceScreenRoute.SwapRequestFinalChoiceScreen]: OfShift;
  [SwapRequestApproveScreenRoute.SwapRequestApproveScreen]: OfShift;
};

/**
 * The enum's string is 'Candidate', whereas the route above the tabs is called 'CandidateModal'.
 */
export enum CandidateScreenRoute {
  CANDIDATE = 'Candidate',
}

export type OfCandidate = { candidateId: string };

export type CandidateParams = { [CandidateScreenRoute.CANDIDATE]: OfCandidate };

export enum CandidateListScreenRoute {
  List = 'CandidateList',
}

export type CandidateListParams = { [CandidateListScreenRoute.List]: undefined };
