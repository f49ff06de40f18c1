import { Image, type ImageSourcePropType } from 'react-native';

type Picture = { source: ImageSourcePropType; width: number; height: number };

const pictures: Record<string, Picture> = {
  unfilledShifts: {
    source: require('@/../assets/images/unfilled-shifts.png'),
    width: 200,
    height: 150,
  },
  eventAssignmentsToApprove: {
    source: require('@/../assets/images/assignements-to-approve.png'),
    width: 126,
    height: 117,
  },
  marketEventAssignmentsToApprove: {
    source: require('@/../assets/images/market-assignements-to-approve.png'),
    width: 126,
    height: 117,
  },
  replacementAndSwapRequests: {
    source: require('@/../assets/images/replacements.png'),
    width: 130,
    height: 121,
  },
  leaveRequests: {
    source: require('@/../assets/images/leave-requests.png'),
    width: 226,
    height: 144,
  },
  availability: { source: require('@/../assets/images/calendar.png'), width: 100, height: 100 },
  announcements: {
    source: require('@/../assets/images/announcements.png'),
    width: 200,
    height: 200,
  },
  conversations: {
    source: require('@/../assets/images/conversations.png'),
    width: 200,
    height: 200,
  },
};

const generic: Picture = {
  source: require('@/../assets/images/generic-empty-state.png'),
  width: 166,
  height: 125,
};

/** The picture of an empty list. */
export function EmptyPicture({ stats }: { stats: string }) {
  const { source, width, height } = pictures[stats] ?? generic;
  return <Image source={source} alt="" style={{ width, height }} />;
}
