import { fireEvent, render, screen } from '@testing-library/react'
import { AppId } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { Toast } from '../components/toast'
import { SurveyUserInfoSection } from './UserInfoStep'

test.each([
  ['CN', 'localNicknameToast'],
  ['US', 'gradeToast'],
])('in %s, a child who has told an English name, a birthday and a gender hears: %s', async (country, missing) => {
  setCountryByStorage(country)
  answerWith({ '/s/user': { body: { id: 1, nickname: 'Emily', birthday: '2018-05-05', gender: 2 } } })
  await userModel.getUserInfo()
  const say = jest.spyOn(Toast, 'show')
  render(<SurveyUserInfoSection nextHandle={() => {}} appId={AppId.Speech} />)
  fireEvent.click(screen.getByRole('button', { name: 'startLearning' }))
  expect(say).toHaveBeenCalledWith(missing)
})
