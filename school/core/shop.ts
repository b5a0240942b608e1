import { html } from 'hono/html'
import { page } from './page'

type Offer = {
  title: string
  nickname: string
  /** Tells the school again for whom it is. */
  field: [name: string, value: string]
}

/** What a parent sees on a phone, after scanning a code in the app. */
export const drawOffer = ({ title, nickname, field: [name, value] }: Offer) =>
  page(
    { title },
    html`<h1>${title}</h1>
      <form method="post">
        <input type="hidden" name="${name}" value="${value}">
        <p>For ${nickname}</p>
        <button>Buy</button>
      </form>`,
  )

export const drawThanks = (title: string, nickname: string) =>
  page({ title }, html`<h1>Thank you!</h1><p>${nickname} can go on in the app.</p>`)

/** The code of a guest names no learner, and nobody shall pay for nobody. */
export const askToLogIn = (title: string) =>
  page(
    { title },
    html`<h1>${title}</h1><p>It is for a learner who has an account. Please log in in the app, and scan the code there again.</p>`,
  )
