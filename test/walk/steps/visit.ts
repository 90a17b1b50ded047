import type {Phone} from '../phone';
import {OTP} from './customer';

/** Goes from the home to the start of the day, and back. */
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

/** Checks in, once the outlet's number is entered. */
export async function enterOtp({press, type}: Phone) {
  await press('NEXT');
  await type('OTP', OTP);
  await press('VERIFY OTP');
}

/** Goes from a visit's first step to its check-out. */
export async function finishSteps({press, type, shoot}: Phone) {
  await press('Next');
  await press('Photo: Compliance Poster');
  await press('Next');
  await type('Remarks', 'The poster hangs');
  await press('Check Out');
  await shoot('check-out');
  await press('YES, I HAVE FILLED');
}
