import { randomUUID } from 'expo-crypto';
import { type ReactNode, useState } from 'react';
import { Modal } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import { log } from './log';
import type { ProviderIdentity } from './ProviderIdentity';

type AppleSignIn = {
  /** Resolves with nothing when the person gives up. Absent where there is no such sign-in. */
  askAppleIdentity?: () => Promise<ProviderIdentity | undefined>;
  /** The provider's page while it is open; to be drawn anywhere on the screen. */
  applePage?: ReactNode;
};

/** The fields of the form with which the provider ends its page. */
type Answer = { state?: string; error?: string; id_token?: string; user?: string };
type AppleUser = { email?: string; name?: { firstName?: string; lastName?: string } };

/** Hands a form to the app that the page would send to the address. */
const catchForm = (address: string) => `(() => {
  const pass = (form) => {
    if (!form.action.startsWith(${JSON.stringify(address)})) return false;
    window.ReactNativeWebView.postMessage(JSON.stringify(Object.fromEntries(new FormData(form))));
    return true;
  };
  const { submit } = HTMLFormElement.prototype;
  HTMLFormElement.prototype.submit = function () {
    if (!pass(this)) submit.call(this);
  };
  window.addEventListener('submit', (event) => pass(event.target) && event.preventDefault(), true);
})();
true;`;

type Page = { state: string; address: string; end: (answer?: Answer) => void };

/** Android has no library of the provider: its web page signs in there. */
export function useAppleSignIn(clientId = '', returnAddress = ''): AppleSignIn {
  const [page, setPage] = useState<Page>();

  async function askAppleIdentity(): Promise<ProviderIdentity | undefined> {
    const state = randomUUID();
    const request = new URLSearchParams({
      client_id: clientId,
      redirect_uri: returnAddress,
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
      state,
    });
    const address = `https://appleid.apple.com/auth/authorize?${request}`;
    const answer = await new Promise<Answer | undefined>((end) => setPage({ state, address, end }));
    setPage(undefined);
    if (!answer || answer.error === 'user_cancelled_authorize') return undefined;
    if (answer.error) throw new Error(answer.error);
    // The provider tells who the person is at the first sign-in only.
    const { email = '', name = {} } = JSON.parse(answer.user ?? '{}') as AppleUser;
    const { firstName: givenName = '', lastName: familyName = '' } = name;
    return { idToken: answer.id_token ?? '', email, givenName, familyName };
  }

  const applePage = page && (
    <Modal animationType="slide" onRequestClose={() => page.end()}>
      <SafeAreaView style={{ flex: 1 }}>
        <WebView
          source={{ uri: page.address }}
          startInLoadingState
          injectedJavaScriptBeforeContentLoaded={catchForm(returnAddress)}
          onMessage={({ nativeEvent }) => {
            const answer = JSON.parse(nativeEvent.data) as Answer;
            if (answer.state === page.state) page.end(answer);
            else log.warn('An answer of another Apple sign-in was dropped');
          }}
        />
      </SafeAreaView>
    </Modal>
  );
  return { askAppleIdentity, applePage };
}
