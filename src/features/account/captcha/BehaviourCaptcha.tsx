import { CaptchaContainer } from './CaptchaContainer';
import { CaptchaPanel } from './CaptchaPanel';
import type { CaptchaHost } from './useCaptcha';

/**
 * The check that the site may ask for before a form is sent. The form draws it among its rows, keeps the status
 * that it is told, and when that is neither "success" nor "close", opens the puzzle (`showModal`) instead of
 * sending. Once the check is passed, `setCallbackSubmit(true)` asks it to send by itself.
 */
export const BehaviourCaptcha = CaptchaContainer<CaptchaHost>(CaptchaPanel);
