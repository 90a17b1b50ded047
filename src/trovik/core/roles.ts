import {CommonConst as text} from '@/trovik/texts/CommonConst';

const titles = new Map<string, string>([
  [text.RBH, text.Rural_Banking_Head],
  [text.TM, text.Territory_Manager],
  [text.EM, text.Enterprise_Manager],
  [text.MM, text.Merchant_Manager],
  [text.PM, text.Partnership_Manager],
  [text.Cdh, text.Circle_Distribution_Head],
  [text.ZM, text.Zonal_Manager],
  [text.SH, text.State_Head],
  [text.HH, text.Hub_Head],
  [text.PR, text.Promoter],
  [text.ZTM, text.Zonal_Territory_Manager],
  [text.TL, text.Team_Leader],
  [text.CM, text.City_Manager],
  [text.BDE, text.Business_Development_Executive],
  [text.Service_BDE, text.SERVICE_BDE],
  [text.ABDE, text.Acquisition_BDE],
  [text.DIS, text.Distributor],
  [text.Service_BDE_FR, text.Service_Bde_Fr],
  [text.NH, text.NATIONAL_HEAD],
  [text.CH, text.CLUSTER_HEAD],
]);

/** The title of a role; a code without one is shown as it is. */
export const getLabelForUserRole = (role: string) => titles.get(role) ?? role;

/** Tells whether the bank has no KPIs for this role yet. */
export const checkUserType = (role: unknown) =>
  typeof role === 'string' && role.toLowerCase() === text.Merchant_BDE.toLowerCase();
