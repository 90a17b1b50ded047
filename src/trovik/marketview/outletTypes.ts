// Merchants have services and fields of their own. Every other type, and "None", uses those of the retailers.
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {MarketViewActor} from './records';

export const isMerchant = (outletType?: string) => outletType === CommonConst.MER;

/** Whether the code is a type of outlet. With "None", only villages are shown. */
export const hasOutlets = (outletType?: string) =>
  outletType === CommonConst.MER || outletType === CommonConst.RET || outletType === CommonConst.DST;

/** The actor services know distributors only as "DST". */
export const toActorType = <Code extends string | undefined>(code: Code) =>
  code === CommonConst.DIST ? CommonConst.DST : code;

export const identityOf = (outlet: MarketViewActor, outletType?: string) =>
  isMerchant(outletType)
    ? {name: outlet.shopName, number: outlet.natlId, address: outlet.shopAddress}
    : {name: outlet.outletName, number: outlet.outletNatlId, address: outlet.outletAddress};

export const keyOf = ({natlId, outletNatlId}: MarketViewActor, position: number) =>
  natlId || outletNatlId || String(position);
