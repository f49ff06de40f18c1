/*
 * Draws one of the bundled MFA pictures at its own fixed size.
 */
import { Image } from 'react-native';

/**
 * Metro finds images by literal require paths only, so each one is written out.
 */
const pictures = {
  lock: { source: require('@/../assets/images/mfa-lock.jpg'), width: 121, height: 138 },
  email: { source: require('@/../assets/images/mfa-email.jpg'), width: 107, height: 92 },
  phone: { source: require('@/../assets/images/mfa-phone.jpg'), width: 96, height: 125 },
};

export function MfaPicture({ of }: { of: keyof typeof pictures }) {
  const { source, ...size } = pictures[of];
  return <Image source={source} alt="" style={size} />;
}
