import {CommonConst} from '@/trovik/texts/CommonConst';

export interface CartonLabel {
  cartonNo: string;
  model: string;
  quantity: string;
  color: string;
  /** The devices in the carton, in the label's order. */
  imeiNumbers: string[];
}

const prefixes = [
  [CommonConst.CARTON_NO, 'cartonNo'],
  [CommonConst.MODEL, 'model'],
  [CommonConst.QTY, 'quantity'],
  [CommonConst.COLOR, 'color'],
] as const;

/** Reads what was scanned: the label of a carton, or the code of a single device. */
export function formatScannedData(text: string): CartonLabel | string {
  const lines = text.split('\r').map(line => line.trim());
  if (!lines.some(line => line.startsWith(CommonConst.CARTON_NO))) return text.split('-')[0];

  const label: CartonLabel = {cartonNo: '', model: '', quantity: '', color: '', imeiNumbers: []};
  for (const line of lines) {
    const [prefix, field] = prefixes.find(([start]) => line.startsWith(start)) ?? [];
    if (prefix && field) label[field] = line.slice(prefix.length).trim();
    else if (/^\d+$/.test(line)) label.imeiNumbers.push(line);
  }
  return label;
}
