import type { Context } from 'hono'
import { html } from 'hono/html'
import { page } from './page'
import { getReader, type Words } from './words'

/** What a parent buys on a phone, after scanning a code in the app. Nothing is paid here. */
export type Offer = {
  title: Words
  /** What it is good for, a line for each. */
  points?: Words[]
  /** Its path. */
  picture: string
}

const draw = (c: Context, { title, picture }: Offer, content: (say: (words: Words) => string) => unknown) => {
  const { language, say } = getReader(c)
  const name = say(title)
  return c.html(
    page(
      { title: name, language, className: 'shop' },
      html`<main><img src="${picture}" alt=""><h1>${name}</h1>${content(say)}</main>`,
    ),
  )
}

/** The field tells the school again for whom it is. The learner's name shows only where a login says who asks. */
export const showOffer = (c: Context, offer: Offer, [name, value]: [name: string, value: string], learner?: Words) =>
  draw(
    c,
    offer,
    (say) => html`
      <ul>${offer.points?.map((point) => html`<li>${say(point)}</li>`)}</ul>
      <form method="post">
        <input type="hidden" name="${name}" value="${value}">
        <button>${say({ cn: `为${learner?.cn ?? '孩子'}购买`, en: `Buy for ${learner?.en ?? 'your child'}` })}</button>
      </form>
      <small>${say({ cn: '这是体验学校，不会真的扣款。', en: 'This is a school to try things out in: nothing is charged.' })}</small>`,
  )

export const showThanks = (c: Context, offer: Offer, learner?: Words) =>
  draw(
    c,
    offer,
    (say) => html`<p class="thanks">${say({ cn: '购买成功，谢谢！', en: 'Thank you!' })}</p>
      <p>${say({ cn: `${learner?.cn ?? '孩子'}可以回到应用里继续学习了。`, en: `${learner?.en ?? 'Your child'} can go on in the app.` })}</p>`,
  )

/** The code of a guest names no learner, and nobody shall pay for nobody. */
export const askToLogIn = (c: Context, offer: Offer) =>
  draw(
    c,
    offer,
    (say) =>
      html`<p>${say({
        cn: '购买需要学员账号。请先在应用里登录，再扫一次那里的二维码。',
        en: 'It is for a learner who has an account. Please log in in the app, and scan the code there again.',
      })}</p>`,
  )
