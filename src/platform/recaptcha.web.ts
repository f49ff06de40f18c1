import { Unreachable } from './Unreachable';

type Recaptcha = {
  ready: (run: () => void) => void;
  execute: (siteKey: string, options: { action: string }) => Promise<string>;
};

// The service expects this platform's key under the other one's setting.
const SITE_KEY = process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY_IOS;
/** Stands for the provider's answer in a build without a site key. */
const TOKEN = process.env.EXPO_PUBLIC_RECAPTCHA_TOKEN ?? 'stubToken';

let provider: Promise<Recaptcha> | undefined;

function loadProvider(siteKey: string): Promise<Recaptcha> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `https://www.google.com/recaptcha/enterprise.js?render=${encodeURIComponent(siteKey)}`;
    script.onload = () => {
      const { enterprise } = (window as unknown as { grecaptcha: { enterprise: Recaptcha } })
        .grecaptcha;
      enterprise.ready(() => resolve(enterprise));
    };
    script.onerror = () => {
      script.remove();
      provider = undefined;
      reject(new Unreachable('reCAPTCHA'));
    };
    document.head.append(script);
  });
}

/** Proves to the service that a person is at the device. */
export async function getRecaptchaToken(): Promise<string> {
  if (!SITE_KEY) return TOKEN;
  provider ??= loadProvider(SITE_KEY);
  return (await provider).execute(SITE_KEY, { action: 'join' });
}
