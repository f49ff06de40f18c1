/*
 * Wraps the view that asks for the code in LeavableStep.
 */
import { LeavableStep } from '../LeavableStep';
import { AuthMfaValidateView } from './AuthMfaValidateView';

export default function MfaValidateNavigator() {
  return <LeavableStep name="AuthMfaValidateView" component={AuthMfaValidateView} />;
}
