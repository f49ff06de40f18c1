import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useAppContext } from '@/session/AppContext';
import { storage } from '@/startup/storage';
import type { DeepLink } from '@/platform/DeepLink';
import { onDeepLink } from '@/platform/deepLinks';
import { isWebAddress } from '@/platform/isWebAddress';
import { keepTrying } from '@/platform/keepTrying';
import { openOutside } from '@/platform/openOutside';
import type { LinkState } from './buildDeeplinkState';
import { judgeLink } from './judgeLink';
import { MainNavigatorRoute, MainTabBarRoute } from '@/routes/main';
import { LoginRoute } from '@/routes/signin';
import { useShowError } from '@/http/useShowError';
import { withdrawQuestions } from '@/ui/overlay/withdrawQuestions';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Links are rare: what makes their screens' state is loaded with the first one. */
async function build(link: DeepLink, timeZone?: string): Promise<LinkState | undefined> {
  const { buildDeeplinkState } = await keepTrying(() => import('./buildDeeplinkState'));
  return buildDeeplinkState(link, { memberId: storage.getString('memberId'), timeZone });
}

/** An invitation that fails can be tried again by hand. */
const toInvitation = ({ accessCode: code }: DeepLink): LinkState | undefined =>
  code
    ? { routes: [{ name: LoginRoute.Login }, { name: LoginRoute.Join, params: { code } }] }
    : undefined;

/** The chat has a tab only once the company's settings have come and allow it. */
function hasTab(navigation: Navigation, { routes: [main] }: LinkState): boolean {
  const tab = main?.state?.routes[0]?.name;
  return !tab || !!navigation.getRootState()?.routes[0]?.state?.routeNames?.includes(tab);
}

/**
 * The tab bar stays mounted under its key, and so does the chat, with what somebody has begun to write there.
 * The other tabs are drawn anew: what was open on them would lie above the new screens.
 */
function resetTo(navigation: Navigation, { routes: [first, ...rest] }: LinkState) {
  if (!first) return;
  withdrawQuestions();
  const main = navigation.getRootState()?.routes[0];
  if (first.name !== MainNavigatorRoute.Main || !main)
    return navigation.resetRoot({ routes: [first, ...rest] });
  const open = first.state?.routes[0] ?? { name: MainTabBarRoute.Dashboard };
  const name = MainTabBarRoute.Chat;
  const chat = { name, key: main.state?.routes.find((tab) => tab.name === name)?.key };
  const routes = open.name === name ? [{ ...open, ...chat }] : [open, chat];
  navigation.resetRoot({ routes: [{ ...first, key: main.key, state: { routes } }, ...rest] });
}

/**
 * Opens the screens that links and push messages lead to. `followLink` is to be called whenever the
 * container's screens change: a link waits until those that it names can be shown.
 */
export function useDeeplinks(navigation: Navigation): { followLink: () => Promise<void> } {
  const { sessionState } = useAppContext();
  const { timeZone } = useCurrentGroup() ?? {};
  const showError = useShowError();
  const waiting = useRef<{ link: DeepLink; state?: Promise<LinkState | undefined> }>(undefined);

  async function followLink() {
    const current = waiting.current;
    if (!current || !navigation.isReady()) return;
    const judgement = judgeLink(current.link, sessionState, storage.getString('groupId'));
    if (judgement === 'drop') waiting.current = undefined;
    if (judgement !== 'follow') return;
    const building =
      current.state ??
      build(current.link, timeZone).catch((error: unknown) => {
        showError(error);
        return toInvitation(current.link);
      });
    current.state = building;
    const state = await building;
    // Another link has come meanwhile, or the tab has not.
    if (waiting.current !== current || (state && !hasTab(navigation, state))) return;
    waiting.current = undefined;
    if (state) resetTo(navigation, state);
  }

  const receive = useEffectEvent((link: DeepLink) => {
    const { external_url } = link;
    if (!external_url) {
      waiting.current = { link };
      void followLink();
    } else if (isWebAddress(external_url)) void openOutside(external_url);
  });
  useEffect(() => onDeepLink((link) => receive(link)), []);

  return { followLink };
}
