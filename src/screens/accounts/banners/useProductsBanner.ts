import { useNavigation } from '@react-navigation/native';

import { EnumCreditCardAvailable } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { useCreditCardOffer } from '@/navigation/cards/useCreditCardOffer';
import { Analytics } from '@/services/Analytics';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { type BannerName, chooseBanners } from './chooseBanners';
import { ETicketType, type ProductBannerItem } from './ProductBannerItem';
import { useGetUserBanners } from './useGetUserBanners';
import { useTicketAvailability } from './useTicketAvailability';

/** Returns the home's banners for this customer, once everything that they depend on is known. */
export function useProductsBanner(
  investorProfile: string,
  offer: BannerCreditCardOffer | null | undefined,
  newRequestCreditCard: boolean,
): { productsBanner: ProductBannerItem[]; loading: boolean } {
  const { navigate } = useNavigation();
  const { callOnboardingCreditCard } = useCreditCardOffer();
  const ticket = useTicketAvailability();
  const userBanners = useGetUserBanners();
  if (offer === undefined || ticket === undefined || userBanners === undefined)
    return { productsBanner: [], loading: true };

  const {
    typeRequest = EnumCreditCardAvailable.NEW_REQUEST,
    hasBlackOffer = false,
    isRequested: dataCached = false,
  } = offer ?? {};
  const isRequested = newRequestCreditCard || dataCached;
  const requestCard = isRequested ? noop : () => void callOnboardingCreditCard(typeRequest);
  const { ticketAvailable = false, groupOneEvent } = ticket ?? {};

  const build: Record<BannerName, () => ProductBannerItem> = {
    siglo21: () => ({
      title: getText(isRequested ? 'productsBanner.siglo21.titleCached' : 'productsBanner.siglo21.title'),
      body: getText(isRequested ? 'productsBanner.siglo21.subtitleCached' : 'productsBanner.siglo21.body'),
      image: 'siglo21',
      imageSize: 85,
      backgroundColorContainer: '#1F5C3E',
      colorText: true,
      onPress() {
        const params = {
          dataCached,
          creditCardRequest: requestCard,
          newRequestCreditCard,
        };
        navigate('GenericStack', { screen: 'Siglo21InfoScreen', params });
      },
    }),
    creditCard: () => ({
      title: SessionStore.user.firstName.toUpperCase(),
      body: getText(
        (isRequested && 'debit.newRequestTCBanner') ||
          (typeRequest === EnumCreditCardAvailable.UPGRADE && 'productsBanner.requestCreditCard.upgrade') ||
          'productsBanner.requestCreditCard.body',
      ),
      image: hasBlackOffer ? 'creditCardBlackRequest' : 'creditCardGreenRequest',
      imageSize: 100,
      backgroundColorContainer: hasBlackOffer ? Colors.blackLight : Colors.mintyGreen,
      colorText: hasBlackOffer, // nobody could read white on the bright green
      onPress() {
        if (isRequested) return;
        const { CLICK_BANNER_OFERTA_TC_BLACK, CLICK_BANNER_OFERTA_TC_GREEN } = Events.TARJETA_DE_CREDITO;
        Analytics.track(hasBlackOffer ? CLICK_BANNER_OFERTA_TC_BLACK : CLICK_BANNER_OFERTA_TC_GREEN);
        requestCard();
      },
    }),
    ticket: () => ({
      title: `${getText('entUnoBanner.title')} ${groupOneEvent?.eventTitle}`,
      // The text's own line breaks don't suit the narrow room beside the ticket stub.
      body: getText(ticketAvailable ? 'entUnoBanner.bodyDefault' : 'entUnoBanner.bodyPaid').replace(
        '\n',
        ' ',
      ),
      backgroundColorContainer: Colors.ticketBackground,
      isTicket: true,
      ticketType: ticketAvailable ? ETicketType.AVAILABLE : ETicketType.PAID,
      singer: groupOneEvent?.eventTitle,
      date: groupOneEvent?.dateEvent,
      onPress() {
        Analytics.track(Events.ENTRADA_UNO.CLICK_BANNER_ENTRADA_UNO);
        if (ticket && ticketAvailable)
          navigate('GenericStack', { screen: 'EntUnoDetailsEventScreen', params: ticket });
      },
    }),
    investorProfile: () => ({
      title: getText('productsBanner.investorProfile.title'),
      body: getText('productsBanner.investorProfile.body'),
      image: 'investorProfile',
      imageSize: 100,
      onPress() {
        navigate('DolarMepStack', { screen: 'InvestorProfileIntroScreen' });
        Analytics.track(Events.INVESTOR_PROFILE.CLICK_BANNER_PERFIL_INVERSOR);
      },
    }),
    payments: () => ({
      title: getText('productsBanner.paymentsService.title'),
      body: getText('productsBanner.paymentsService.hasNotAttachedServicesBody'),
      image: 'servicePayments',
      imageSize: 70,
      onPress() {
        Analytics.track(Events.PMC.CLICK_BANNER_PAGO_DE_SERVICIOS);
        navigate('PaymentsPMCStack', { screen: 'PaymentsHomeScreen' });
      },
    }),
    adi: () => ({
      title: getText('productsBanner.adi.title'),
      body: getText('productsBanner.adi.body'),
      image: 'adiBanner',
      imageSize: 100,
      onPress() {
        navigate('AdiStack', { screen: 'AdiMainScreen' });
        Analytics.track(Events.ADI.CLICK_BANNER_ADI);
      },
    }),
  };

  const names = chooseBanners({
    offer,
    investorProfile,
    ticket,
    userBanners: userBanners ?? [],
  });
  const productsBanner = names.map((name) => build[name]());
  return { productsBanner, loading: false };
}
