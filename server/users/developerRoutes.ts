/*
 * Lets administrators and testers send themselves a notification made from any of the notice
 * templates. The request names a template and gives sample values for it. The handler fills the
 * template, lays the request's own settings over it and passes the result to notify, with the
 * caller as the recipient.
 */
import type { DeveloperAnswers } from '@/types/answers/developer';
import { defineApiArea } from '../../kit/area';
import { forbidden } from '../../kit/errors';
import { getPathOfMediaRef } from '../../kit/mediaRef';
import { fields, flag, oneOf, optional, shortText } from '../../kit/shape';
import { notify } from '../notifications/notify';
import { fillNoticeTemplate, NOTICE_TEMPLATES, type NoticeTemplateKey } from '../notifications/templates';

/**
 * Each sample value may be left out.
 */
const sample = optional(shortText);

export const developerRoutes = defineApiArea<DeveloperAnswers>(({ post }) => {
  post(
    'notifications',
    {
      body: {
        templateKey: oneOf(...(Object.keys(NOTICE_TEMPLATES) as NoticeTemplateKey[])),
        templateData: fields({
          userName: sample,
          username: sample,
          creditedAmount: optional((value, name) => shortText(String(value), name)),
          errorMsg: sample,
          title: sample,
          reason: sample,
          contentType: sample,
          contentTitle: sample,
          comment: sample,
        }),
        data: optional(fields({ link: sample })),
        richContent: optional(fields({ image: sample })),
        isImportant: optional(flag),
        type: optional(oneOf('social', 'finance', 'comment', 'creation')),
        category: sample,
      },
    },
    ({ body: { templateKey, templateData, data, richContent, isImportant, type, category }, user, ...call }) => {
      // Both roles come from the caller's own record, and the throw comes before anything is
      // filled in or sent.
      if (!user.admin && !user.tester) throw forbidden('Only administrators and testers can send test notifications.');
      const image = richContent?.image;
      // Fields written after the spread replace those of the same name from the template, even
      // with undefined when the request omits them. Only the link is taken from data.
      const notice = notify(call, user, {
        ...fillNoticeTemplate(templateKey, templateData),
        category,
        type,
        isImportant,
        data: { link: data?.link },
        // External images are removed, because their host would learn who reads the notice and when.
        ...(image && getPathOfMediaRef(image) !== null && { richContent: { image } }),
      });
      // A null from notify is reported as success false, not as an error.
      return { success: notice !== null };
    },
  );
});
