// Where the host or the phone would take over the screen, a browser shows nothing. These notices tell it instead.
type Call = {name: string; args: unknown[]};

const first = ({args: [given]}: Call) =>
  typeof given === 'string' ? given : (given as {title?: string})?.title;

/** The notice for each call, by the call's name. The first that fits is used. */
const notices: [RegExp, (call: Call) => string][] = [
  [/\.open(New)?WebView$/, call => `The host opens the payment page ${first(call)}`],
  [/fetchBillNative$/, () => 'The host fetches the bill on a screen of its own'],
  [/WebView$/, call => `The host opens the portal page "${first(call)}"`],
  [/^device\.link$/, call => `The phone opens ${first(call)}`],
  [/^device\.appSettings$/, () => "The phone opens the app's settings"],
  [/^device\.camera$/, () => 'The camera takes a photo'],
  [/BarcodeScan$/, () => 'The host opens its scanner'],
  [/DetectDevice/, () => 'The host reads a finger'],
  [/FaceRdServiceSession$/, () => 'The host captures a face'],
  [/sendSMS/, () => 'The phone sends an SMS'],
  [/\.finish/, () => 'The host closes this screen'],
  [
    /\.(navigate(?!EnvSetUP|BackToApp)|open|launch|show|goTo)|Activity|Screen$/,
    ({name}) => `The host opens a screen of its own: ${name}`,
  ],
];

export const noticesFor = (calls: Call[]): string[] =>
  calls.flatMap(call => notices.find(([pattern]) => pattern.test(call.name))?.[1](call) ?? []);
