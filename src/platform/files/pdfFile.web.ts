import { openAddress } from '@/platform/openAddress';

// A browser downloads and shows documents by itself.

export const maySavePdf = async (): Promise<boolean> => true;

export const savePdf = async (address: string, _fileName: string): Promise<string> => address;

export const viewPdf = (address: string): Promise<unknown> => openAddress(address);
