import type {Phone} from '../phone';
import {OTP} from './customer';

/** From the home and back to it. */
export async function startDay({press, see, shoot}: Phone) {
  await press('Check-In');
  await see('Please start your day');
  await press('Capture');
  await press('Proceed');
  await shoot('start of the day');
  await press('Submit');
  await see('Your have started your day');
  await press('Ok');
}

/** From the check-in, once it has the outlet's number. */
export async function enterOtp({press, type}: Phone) {
  await press('NEXT');
  await type('OTP', OTP);
  await press('VERIFY OTP');
}

/** From a visit's first step to its check-out. */
export async function finishSteps({press, type, shoot}: Phone) {
  await press('Next');
  await press('Photo: Compliance Poster');
  await press('Next');
  await type('Remarks', 'The poster hangs');
  await press('Check Out');
  await shoot('check-out');
  await press('YES, I HAVE FILLED');
}
