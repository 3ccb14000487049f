/*
 * Makes the links to the operator's legal pages that other answers share. siteLink adds the slash
 * itself, so a path such as "cgv" is given without one.
 */
import { GeneralConditionsLinks, LegalInfo, LegalInfoLinks } from '#/sdk_model/cart_options/legal_information';
import { Link } from '#/sdk_model/common/icons_and_links';
import type { Labels } from '../labels';

/** A page of the operator's web site. */
export const siteLink = (title: string, path: string) => new Link({ title, url: `https://www.railvo.example/${path}` });

/**
 * Worded for the moment of acceptance: the title asks for it and the error is shown when it is
 * missing.
 */
export const legalInfoOf = ({ texts: { legal } }: Labels) =>
  new LegalInfo({
    error: legal.notAccepted,
    links: new LegalInfoLinks({
      editorial: siteLink(legal.imprint, 'mentions-legales'),
      generalConditions: siteLink(legal.conditions, 'cgv'),
      generalConditionsForCarriers: new GeneralConditionsLinks({ links: [] }),
      personalDataUsePolicy: siteLink(legal.personalData, 'donnees-personnelles'),
      privacyPolicy: siteLink(legal.privacy, 'confidentialite'),
    }),
    title: legal.accept,
  });
