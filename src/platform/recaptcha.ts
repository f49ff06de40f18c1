const TOKEN = process.env.EXPO_PUBLIC_RECAPTCHA_TOKEN ?? 'stubToken';

/**
 * Proves to the service that a person is at the device. The provider's phone client, which needs site
 * keys of its own, takes this place once there is a service that has them.
 */
export const getRecaptchaToken = async (): Promise<string> => TOKEN;
