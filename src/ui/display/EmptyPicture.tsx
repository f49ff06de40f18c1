import type { ReactElement } from 'react';
import { Circle, G, Path, Rect, Svg } from '@/platform/svg';
import { theme } from '../theme';

const { white, primary, secondary, secondaryAccent, grey } = theme.colors;

/** A sheet of a calendar. */
function Board({ x, y }: { x: number; y: number }) {
  return (
    <>
      <Rect x={x} y={y} width={110} height={106} rx={10} fill={white} stroke={grey[300]} />
      <Path
        d={`M${x} ${y + 22}v-12a10 10 0 0 1 10-10h90a10 10 0 0 1 10 10v12z`}
        fill={primary[400]}
      />
    </>
  );
}

const Row = ({ y, color }: { y: number; color: string }) => (
  <Rect x={59} y={y} width={82} height={14} rx={4} fill={color} />
);

const Person = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <>
    <Circle cx={x} cy={y - 14} r={13} fill={color} />
    <Path d={`M${x - 24} ${y + 30}c0-36 48-36 48 0z`} fill={color} />
  </>
);

const Badge = ({ x, y, sign, color }: { x: number; y: number; sign: string; color: string }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={16} fill={color} stroke={white} strokeWidth={3} />
    <Path
      d={sign}
      fill="none"
      stroke={white}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
);

type Picture = [width: number, height: number, drawing: ReactElement];

/** Drawn on a field of 200 by 150, whatever the size on the screen. */
const pictures: Record<string, Picture> = {
  unfilledShifts: [
    200,
    150,
    <>
      <Board x={45} y={22} />
      <Row y={54} color={secondary[300]} />
      <Path
        d="M59 74h82v20H59z"
        fill="none"
        stroke={primary[400]}
        strokeWidth={2}
        strokeDasharray="6 4"
      />
      <Row y={104} color={primary[200]} />
      <Badge x={148} y={84} sign="M-6 0H6M0-6V6" color={primary[400]} />
    </>,
  ],
  eventAssignmentsToApprove: [
    126,
    117,
    <>
      <Board x={45} y={22} />
      <Person x={100} y={78} color={primary[300]} />
      <Badge x={145} y={108} sign="M-7 0l5 5L7-6" color={secondary[400]} />
    </>,
  ],
  marketEventAssignmentsToApprove: [
    126,
    117,
    <>
      <Path d="M80 52V40h40v12" fill="none" stroke={primary[500]} strokeWidth={6} />
      <Rect x={45} y={50} width={110} height={74} rx={10} fill={primary[300]} />
      <Rect x={45} y={50} width={110} height={34} rx={10} fill={primary[400]} />
      <Rect x={91} y={76} width={18} height={16} rx={4} fill={white} />
      <Badge x={150} y={116} sign="M-7 0l5 5L7-6" color={secondary[400]} />
    </>,
  ],
  replacementAndSwapRequests: [
    130,
    121,
    <>
      <Person x={58} y={88} color={primary[300]} />
      <Person x={142} y={88} color={secondary[300]} />
      <Path
        d="M78 34h42l-9-9M122 48H80l9 9"
        fill="none"
        stroke={primary[500]}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>,
  ],
  leaveRequests: [
    226,
    144,
    <>
      <Circle cx={150} cy={40} r={16} fill={secondaryAccent[200]} />
      <Path d="M92 52l14 76" stroke={grey[600]} strokeWidth={5} strokeLinecap="round" />
      <Path d="M38 72c4-38 90-54 108-19z" fill={primary[400]} />
      <Path d="M69 66c2-20 14-30 23-33 12 4 22 12 27 24z" fill={primary[200]} />
      <Path d="M20 128c20-12 40 6 60-4s40 8 60-2 30 2 40 6v8H20z" fill={secondary[300]} />
    </>,
  ],
  availability: [
    100,
    100,
    <>
      <Board x={45} y={22} />
      {[64, 86, 108, 130].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={66} r={6} fill={x === 86 ? primary[400] : grey[200]} />
          <Circle cx={x} cy={88} r={6} fill={x === 108 ? secondary[400] : grey[200]} />
          <Circle cx={x} cy={110} r={6} fill={grey[200]} />
        </G>
      ))}
    </>,
  ],
  announcements: [
    200,
    200,
    <>
      <Path d="M62 92l10 34h16l-8-34z" fill={primary[500]} />
      <Path d="M50 62h40v34H50a10 10 0 0 1-10-10V72a10 10 0 0 1 10-10z" fill={primary[300]} />
      <Path d="M90 62l46-26v86L90 96z" fill={primary[400]} />
      <Path
        d="M150 62l14-10M152 79h18M150 96l14 10"
        stroke={secondary[400]}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </>,
  ],
  conversations: [
    200,
    200,
    <>
      <Path
        d="M44 30h76a10 10 0 0 1 10 10v34a10 10 0 0 1-10 10H66L50 98V84h-6a10 10 0 0 1-10-10V40a10 10 0 0 1 10-10z"
        fill={primary[300]}
      />
      <Path
        d="M90 64h66a10 10 0 0 1 10 10v32a10 10 0 0 1-10 10h-4v14l-16-14H90a10 10 0 0 1-10-10V74a10 10 0 0 1 10-10z"
        fill={secondary[300]}
        stroke={white}
        strokeWidth={4}
      />
      {[106, 123, 140].map((x) => (
        <Circle key={x} cx={x} cy={90} r={5} fill={white} />
      ))}
    </>,
  ],
};

const generic: Picture = [
  166,
  125,
  <>
    <Board x={45} y={22} />
    <Row y={54} color={grey[200]} />
    <Row y={78} color={grey[200]} />
    <Path d="M148 112l16 16" stroke={primary[500]} strokeWidth={8} strokeLinecap="round" />
    <Circle cx={132} cy={96} r={22} fill={white} stroke={primary[400]} strokeWidth={6} />
  </>,
];

export function EmptyPicture({ stats }: { stats: string }) {
  const [width, height, drawing] = pictures[stats] ?? generic;
  return (
    <Svg width={width} height={height} viewBox="0 0 200 150">
      <Path d="M22 84c-8-40 26-74 70-70s92 10 92 62-44 62-88 62-66-14-74-54z" fill={primary[100]} />
      {drawing}
    </Svg>
  );
}
