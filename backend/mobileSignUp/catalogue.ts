/*
 * Builds the products that a sign-up can choose from, partly from plans written out here and
 * partly from the devices handed in. A base record from `planMaker` gets the fields of the sign-up
 * laid over it, and a bundle then lays those of its device over that. The finished list is used
 * twice in the catalogue: once as it is, and once as offers that point back to it by
 * `OriginalProductCode`. A bundle whose device is not among those handed in stops the whole
 * catalogue from being made.
 */
import type { DeviceSpecification } from '@/services/types/mobileLines';
import type { SignupCatalogue, SignupProduct } from '@/services/types/mobileSignUp';
import { BROADBAND_CUSTOMERS_PLAN, type PlanFeature } from '@/utils/products/planFacts';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import { type AtSite, sitePages } from '../core/sitePages';
import { POSTPAID_PLAN } from '../home/promotions';
import { featuresOf, planMaker } from '../mobileLines/plans';

export const DEVICE_BUNDLE = 'DEVICEBUNDLE';
export const FOR_BUSINESS = '5G_OSTRAMOBILESME';

/**
 * Being of type 'Reward', it takes the place of any usual feature of that type when passed to
 * `featuresText`, and comes after the features that stay.
 */
const limitedOffer: PlanFeature = {
  type: 'Reward',
  desc: 'Limited time offer: Get zelvo Mobile™ 99 Promotion for only RM59 per month once you subscribe this plan now!More details on zelvo Mobile™ 99 promotion',
};

/**
 * Shared by the bundles and the dearest plan, whose usual 'Contract' feature, if there is one,
 * gives way to it.
 */
const twoYears: PlanFeature = { type: 'Contract', desc: '24 months contract' };

/** The usual features, some of them replaced or added. This catalogue escapes its quotes once too often. */
const featuresText = (data: string, ...own: PlanFeature[]) =>
  JSON.stringify([
    ...featuresOf(data).filter((usual) => !own.some(({ type }) => type === usual.type)),
    ...own,
  ]).replaceAll('"', '\\"');

function listedPlans(devices: DeviceSpecification[], atSite: AtSite): SignupProduct[] {
  // Bound to the site once, so that each plan below gets its base record with addresses of the
  // same site.
  const record = planMaker(atSite);
  // The spread order decides who wins: the base record first, then the defaults, then `more`. So
  // 'LBSSULT00139' gets the OfferingId 'PO-LBSSULT00139' by default, but its tag 'NO CONTRACT' is
  // replaced by 'Most popular'.
  const plan = (
    code: string,
    name: string,
    fee: number,
    data: string,
    more: Partial<SignupProduct>,
  ): SignupProduct => ({
    ...record(name, fee, data),
    ProductCode: code,
    OfferingId: `PO-${code}`,
    PlanCode: `PL-${code}`,
    Category: '5G_OSTRAMOBILE',
    UltimatePlan: 'N',
    PlanTag: 'NO CONTRACT',
    PlanFeaturesDesc: featuresText(data),
    ThumbnailUrl: atSite(pictureOf('device-phone')),
    ...more,
  });

  // A bundle differs from a plain plan in more than its category: its `PlanCode` is the
  // stock-keeping code of the device in place of 'PL-' and the plan's code, and the upfront fee
  // and price come from the device, turned into numbers. Of the memory only the first word is
  // kept, and of the rear cameras only what stands before the first comma.
  function bundle(code: string, fee: number, data: string, deviceId: string): SignupProduct {
    // The empty object lets the destructuring pass when no device has this id, so that the next
    // line can fail with the id in its message.
    const { DeviceInfo: device, ImageList } = devices.find(({ DeviceInfo }) => DeviceInfo.id === deviceId) ?? {};
    if (!device) throw new Error(`There is no device ${deviceId}`);
    return plan(code, `zelvo Mobile ${fee} with ${device.name}`, fee, data, {
      Category: DEVICE_BUNDLE,
      PlanCode: device.skucode,
      BundleOfferingId: `BO-${code}`,
      QuasorChildOfferingId: `CO-${code}`,
      PlanTag: '5G phone',
      PlanFeaturesDesc: featuresText(data, twoYears),
      ThumbnailUrl: device.imageUrl_1,
      PlanBanner: ImageList?.map(({ url }) => url).join(' ; '),
      UpfrontFee: Number(device.upfront),
      DevicePrice: Number(device.price),
      Colour: device.color,
      MemoryRom: device.storageSize,
      MemoryRam: device.memory?.split(' ')[0],
      Battery: device.battery,
      FrontCamera: device.frontCamera,
      RearCamera: device.rearCamera?.split(',')[0],
    });
  }

  // Spread first in both Ultimate plans, so that fields written after it could still override it.
  const ultimate = { UltimatePlan: 'Y', ThumbnailUrl: atSite(pictureOf('device-phone-night')) };
  const promoted = { Hyperlink: atSite(sitePages.mobile.path) };
  return [
    plan('LBSSULT00139', 'ZEL5G Ultimate 139', 139, 'Unlimited', {
      ...ultimate,
      ...promoted,
      OriginalFee: 159,
      UpfrontFee: 120,
      PlanTag: 'Most popular',
      PlanFeaturesDesc: featuresText('Unlimited', twoYears, { type: 'Reward', desc: 'Double points in Zelvo Rewards' }),
    }),
    plan('LBSSULT00099', 'ZEL5G Ultimate 99', 99, '200GB', { ...ultimate, UpfrontFee: 90 }),
    plan(POSTPAID_PLAN, 'ZEL5G Postpaid 69', 69, '100GB', { OriginalFee: 79, UpfrontFee: 50, PlanTag: 'Best value' }),
    plan('LBSSVAL00039', 'ZEL5G Postpaid 39', 39, '20GB', { UpfrontFee: 30, AddOn: null }),
    plan(BROADBAND_CUSTOMERS_PLAN, 'zelvo Mobile 99 Promotion', 59, '60GB', {
      ...promoted,
      OriginalFee: 99,
      UpfrontFee: 45,
      PlanFeaturesDesc: featuresText('60GB', limitedOffer),
    }),
    bundle('LBSSDEV00099', 99, '60GB', 'DV2001'),
    bundle('LBSSDEV00129', 129, '150GB', 'DV2008'),
    // Its phone is out of stock.
    bundle('LBSSDEV00079', 79, '50GB', 'DV2004'),
    plan('LBSSBIZ00089', 'ZEL5G Business 89', 89, '120GB', { Category: FOR_BUSINESS, UpfrontFee: 80 }),
  ];
}

/**
 * What is offered to those who sign up. Every listed plan has its detailed offer under a code of its own, except the one
 * that the app knows by its code.
 */
export function makeSignUpCatalogue(devices: DeviceSpecification[], atSite: AtSite): SignupCatalogue {
  // Made once and used for both lists below, which keeps their prices and texts equal. The
  // promotional copy of 'LBSSULT00139' becomes 'LBSSULT00139-P' and carries 'LBSSULT00139' as its
  // `OriginalProductCode`; the plan for broadband customers has the same code in both.
  const plans = listedPlans(devices, atSite);
  const type = (title: string, description: string, picture: PictureName) => {
    // One picture serves as both image and banner.
    const image = atSite(pictureOf(picture));
    return { title, description, image, banner: image };
  };
  // Tags are cut out of the carousel's titles and texts, so 'Hot <b>coffee</b>' is shown as 'Hot
  // coffee'.
  return {
    DisplayProduct: plans,
    PromotionalProduct: plans.map((plan) => ({
      ...plan,
      ProductCode: plan.ProductCode === BROADBAND_CUSTOMERS_PLAN ? plan.ProductCode : `${plan.ProductCode}-P`,
      OriginalProductCode: plan.ProductCode,
    })),
    PlanList: [
      type('Ultimate Plan', 'All the data that you can use', 'banner-ultimate'),
      type('Value Plan', '5G for less', 'banner-value'),
      type('Device Plan', 'A new phone with your plan', 'banner-device'),
    ],
    PromotionCarouselDataTop: [sitePages.phone, sitePages.refer, sitePages.coffee, sitePages.air].map((page) => ({
      name: page.title.replace(/<[^>]*>/g, ''),
      desc: page.text.replace(/<[^>]*>/g, ''),
      image: atSite(pictureOf(page.picture)),
      url: atSite(page.path),
    })),
  };
}
