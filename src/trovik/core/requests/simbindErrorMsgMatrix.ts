import {CommonConst as text} from '@/trovik/texts/CommonConst';

const retry = text.SB004_HINDI;
const notVerified = text.AD001 + retry;
const blocked = text.D001 + text.D001_HINDI;
const technicalIssue = text.ERR500 + retry;

/** The texts that the user sees for the codes of the device registration, instead of the server's description. */
export const simbindErrorMsgMatrix: Record<string, string | undefined> = {
  SB002: text.SB002 + text.SB002_HINDI,
  SB003: text.SB003 + text.SB003_HINDI,
  SB004: text.SB004 + retry,
  SB005: text.SB005 + retry,
  SB006: text.SB006 + retry,
  SB007: text.SB007 + text.SB007_HINDI,
  RT001: text.RT001 + text.SB007_HINDI,
  AD001: notVerified,
  AD002: notVerified,
  AD003: notVerified,
  AD004: notVerified,
  DD001: text.DD001 + text.CS002_HINDI,
  D001: blocked,
  D002: blocked,
  D003: blocked,
  D004: text.D004 + text.D004_HINDI,
  D005: text.D005 + text.D004_HINDI,
  D009: text.D009 + text.D009_HINDI,
  D010: text.D010 + text.D001_HINDI,
  ERR500: technicalIssue,
  ERR400: technicalIssue,
  ERR001: technicalIssue,
  ERR002: technicalIssue,
  ERR003: technicalIssue,
};
